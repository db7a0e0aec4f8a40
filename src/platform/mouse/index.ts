// A finger drags what lies sideways by itself.
export {};
