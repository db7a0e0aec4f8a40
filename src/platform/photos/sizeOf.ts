import { File } from 'expo-file-system';

/** How many bytes a file of the device has. */
export const sizeOf = async (path: string): Promise<number> => new File(path).size ?? 0;
