const nothing = () => undefined;

/** Whoever has a phone's cable can read its console, and chats and orders would be in it. */
if (!__DEV__) {
  Object.assign(console, {
    debug: nothing,
    error: nothing,
    info: nothing,
    log: nothing,
    trace: nothing,
    warn: nothing,
  });
}

export {};
