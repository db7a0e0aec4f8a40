/** A reason or a description of three letters explains nothing. */
export const isMeaningful = (text: string) => text.trim().length > 3;
