/** A phone has no tabs. */
export const TabFollower = () => null;
