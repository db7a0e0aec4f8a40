const SHORTEST = 3;

export const isCategoryName = (name: string): boolean => name.trim().length >= SHORTEST;
