import { useRoute } from '@react-navigation/native';

/** What a form screen shares with its header through the parameters of its route. */
export interface HeaderSubmitParams {
  /** Sends the form. */
  onSubmit: () => void;
  /** The form can be sent: the header's button works, and leaving asks first. */
  active: boolean;
}

/** What the form of this screen tells its header. */
export const useHeaderSubmitParams = () => (useRoute().params ?? {}) as Partial<HeaderSubmitParams>;
