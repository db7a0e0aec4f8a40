export interface Photo {
  /** Where the file lies on the device. */
  path: string;
  /** Its media type, for example image/jpeg. */
  mime: string;
  /** In bytes. */
  size: number;
  width: number;
  height: number;
  filename?: string;
}

/** A square of a picture, in its own pixels. */
export interface Square {
  originX: number;
  originY: number;
  side: number;
}

export interface Video extends Photo {
  /** In seconds. */
  duration: number;
}
