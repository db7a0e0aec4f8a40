/** A browser draws its own plain map, which needs no key. */
export function initMaps(_key: string) {}
