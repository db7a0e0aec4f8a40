import type { ComponentType } from 'react';

import { useImagePicker, type ImagePicker } from './useImagePicker';

type WithImagePicker = Pick<ImagePicker, 'openCamera' | 'openPicker'>;

/** Hands a component the operations of `useImagePicker`. */
export function withImagePicker<Props extends object>(Wrapped: ComponentType<Props & WithImagePicker>) {
  return function ImagePickerConsumer(props: Props) {
    const { openCamera, openPicker } = useImagePicker();
    return <Wrapped {...props} openCamera={openCamera} openPicker={openPicker} />;
  };
}
