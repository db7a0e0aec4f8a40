/** Takes the newer version of the page. */
export const updateApp = () => window.location.reload();
