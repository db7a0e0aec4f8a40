export const sizeOf = async (path: string): Promise<number> => (await (await fetch(path)).blob()).size;
