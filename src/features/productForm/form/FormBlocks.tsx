import { useImperativeHandle, useRef, useState, useSyncExternalStore, type Ref } from 'react';

import { FormScreenLayout } from '@/ui/screens/FormScreenLayout';
import type { ScrollHandle } from '@/ui/screens/KeyboardAwareScrollView';
import { rem, spaces } from '@/ui/theme/theme';

import type { FormState } from './createFormState';
import { describeSubmit } from './describeSubmit';
import { ExtendedSection } from './ExtendedSection';
import type { ShownBlock } from './findBlocks';
import { findFaults } from './findFaults';
import { FormBlockView } from './FormBlockView';

export interface FormBlocksHandle {
  /** Takes the user to the first block in which something is wrong. */
  showFault: () => void;
}

interface Props {
  ref: Ref<FormBlocksHandle>;
  form: FormState;
  blocks: ShownBlock[];
  submitTitle: string;
  /** Something besides the fields is in the way. */
  isHeldUp: boolean;
  onSubmit: () => void;
}

/** The blocks of the form, those that help to find the product behind a fold, and the button that sends it all. */
export function FormBlocks({ ref, form, blocks, submitTitle, isHeldUp, onSubmit }: Props) {
  const state = useSyncExternalStore(form.subscribe, form.get, form.get);
  const scroll = useRef<ScrollHandle>(null);
  const places = useRef<Record<string, number>>({});
  const [isExtended, setExtended] = useState(false);

  const showFault = () => {
    const { fields } = form.get();
    const faulty = blocks.find(({ keys }) => keys.some((key) => fields[key].hasError));
    if (!faulty) return;
    const { name, type } = faulty.group;
    if (type === 'extended') setExtended(true);
    // An opened section has its places a moment later.
    setTimeout(() => scroll.current?.scrollTo({ y: (places.current[name] ?? 0) - spaces.l }), 100);
  };
  useImperativeHandle(ref, () => ({ showFault }));

  const base = blocks.filter(({ group }) => group.type === 'base');
  const extended = blocks.filter(({ group }) => group.type === 'extended');
  const draw = (block: ShownBlock) => (
    <FormBlockView
      key={block.group.name}
      block={block}
      fields={state.fields}
      faults={findFaults(block, state)}
      onLayout={({ nativeEvent }) => {
        places.current[block.group.name] = nativeEvent.layout.y;
      }}
    />
  );
  const { fault, isOpen } = describeSubmit([...base, ...extended], state, isHeldUp);

  return (
    <FormScreenLayout
      scrollRef={scroll}
      pushUp={rem(8)}
      isFilled={isOpen}
      // What is missing may be far from where the user is.
      btnSubmitTitle={fault ?? submitTitle}
      onSubmit={fault ? showFault : onSubmit}
      submitTestID={fault ? 'btn_product_fault' : 'btn_product_save'}
      renderContent={() => (
        <>
          {base.map(draw)}
          {extended.length > 0 && (
            <ExtendedSection isOpen={isExtended} onPress={() => setExtended(!isExtended)} />
          )}
          {isExtended && extended.map(draw)}
        </>
      )}
    />
  );
}
