import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { PhotoProps } from './Photo';

const FILL: CSSProperties = { width: '100%', height: '100%', objectFit: 'cover' };

/**
 * The browser's own picture: it loads and decodes beside the work of the page and asks for no second drawing, so that a
 * long list of photos scrolls like one of texts.
 */
export const Photo = ({ uri, style }: PhotoProps) => (
  <img
    src={uri}
    alt=""
    decoding="async"
    draggable={false}
    style={{ ...FILL, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
);
