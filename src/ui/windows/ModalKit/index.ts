import { TextAndTitle } from './TextAndTitle';
import { withModal } from './withModal';
import { Wrapper } from './Wrapper';

export { useModals } from './useModals';

/** Full-screen notices that a screen owns, unlike the sheets that the whole app shares. */
export const ModalKit = { WithModal: withModal, Wrapper, TextAndTitle };
