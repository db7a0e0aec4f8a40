import { HERE } from './here';

type StoredFile = { type: string; data: Buffer };

const files: StoredFile[] = [];

/** Keeps an uploaded file in memory and returns its address. */
export const storeFile = (type: string, data: Buffer) => `${HERE}/files/${files.push({ type, data }) - 1}`;

export const findFile = (id: string): StoredFile | undefined => files[Number(id)];
