// A phone has neither.
export {};
