import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { RemoteImageProps } from './RemoteImage';

const FILL: CSSProperties = { width: '100%', height: '100%' };

/**
 * The browser's own picture: it loads and decodes beside the work of the page and asks for no second drawing, so that a
 * long list of photos scrolls like one of texts.
 */
export const RemoteImage = ({ uri, fit = 'cover', style, onLoad, onError }: RemoteImageProps) => (
  <img
    src={uri}
    alt=""
    decoding="async"
    draggable={false}
    onLoad={({ currentTarget }) => {
      currentTarget.style.visibility = '';
      onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight });
    }}
    onError={({ currentTarget }) => {
      // The browser would draw its own sign of a lost picture.
      currentTarget.style.visibility = 'hidden';
      onError?.();
    }}
    style={{ ...FILL, objectFit: fit, ...(StyleSheet.flatten(style) as CSSProperties) }}
  />
);
