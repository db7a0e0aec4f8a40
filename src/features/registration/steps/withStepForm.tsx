import { useCallback, useState, type ComponentType } from 'react';

import { useChange } from '@/ui/time/useChange';
import { useHeaderSubmit } from '@/ui/screens/useHeaderSubmit';

/** True for a good value; a list is an error that says more. */
type Verdict = boolean | unknown[];
type FieldError = boolean | unknown[];

export interface StepField {
  key: string;
  defaultValue: string;
  validate?: (value: string) => Verdict;
  /** Only together with `validate`. */
  defaultError?: FieldError;
}

interface StepState {
  values: Record<string, string>;
  errorsData: Record<string, { index: number; hasError: FieldError }>;
  isDirty: boolean;
}

export interface StepForm extends StepState {
  set: (key: string, value: string) => void;
  onSubmit: () => void;
  itemHasError: (key: string) => boolean;
  isReadyForSubmit: boolean;
}

interface StepFormProps {
  /** Receives the values once all of them are good. */
  onSubmit: (values: Record<string, string>) => void;
  onSuccess?: () => void;
  isFetching: boolean;
  hasError: boolean;
  isSuccessful: boolean;
}

const toError = (verdict: Verdict): FieldError => (Array.isArray(verdict) ? verdict : verdict === false);

/** Gives a step's screen its values, checks them, and lets the header send them. */
export function withStepForm<Props extends StepFormProps>(
  StepScreen: ComponentType<Omit<Props, 'onSuccess'> & { form: StepForm }>,
  describeFields: (props: Props) => StepField[],
) {
  return function StepFormScreen({ onSuccess, ...props }: Props) {
    const [fields] = useState(() => describeFields({ onSuccess, ...props } as unknown as Props));
    const [state, setState] = useState<StepState>(() => ({
      values: Object.fromEntries(fields.map(({ key, defaultValue }) => [key, defaultValue])),
      errorsData: Object.fromEntries(
        fields.map(({ key, validate, defaultError }, index) => [
          key,
          { index, hasError: (validate && defaultError) || false },
        ]),
      ),
      isDirty: false,
    }));
    /** A failure counts until the next change: what failed may then be sent in another form. */
    const [hasChanged, setChanged] = useState(false);

    const judge = useCallback(
      (key: string, value: string) => {
        const index = fields.findIndex((field) => field.key === key);
        const validate = fields[index]?.validate;
        return { index, hasError: validate ? toError(validate(value)) : false };
      },
      [fields],
    );
    const set = useCallback(
      (key: string, value: string) => {
        setChanged(true);
        setState(({ values, errorsData }) => ({
          values: { ...values, [key]: value },
          errorsData: { ...errorsData, [key]: judge(key, value) },
          isDirty: true,
        }));
      },
      [judge],
    );
    const onSubmit = () => {
      const errorsData = Object.fromEntries(fields.map(({ key }) => [key, judge(key, state.values[key])]));
      setState({ ...state, errorsData });
      if (Object.values(errorsData).some(({ hasError }) => hasError !== false)) return;
      setChanged(false);
      props.onSubmit(state.values);
    };

    const itemHasError = (key: string) => (state.errorsData[key]?.hasError ?? false) !== false;
    const hasFailed = props.hasError && !hasChanged;
    const isFilled = state.isDirty && !fields.some(({ key }) => itemHasError(key));
    useHeaderSubmit({
      isFilled,
      isDirty: state.isDirty,
      isFetching: props.isFetching,
      hasError: hasFailed,
      isSuccessful: props.isSuccessful,
      onSubmit,
      onSuccess,
    });
    useChange(props.isSuccessful, () => {
      if (props.isSuccessful) setState((saved) => ({ ...saved, isDirty: false }));
    });

    const isReadyForSubmit = isFilled && !props.isFetching && !hasFailed;
    return <StepScreen {...props} form={{ ...state, set, onSubmit, itemHasError, isReadyForSubmit }} />;
  };
}
