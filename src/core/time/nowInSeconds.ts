/** Moments go to the server and come from it as whole Unix seconds. */
export const nowInSeconds = () => Math.floor(Date.now() / 1000);
