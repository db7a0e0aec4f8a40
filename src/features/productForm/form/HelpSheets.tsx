import { t } from '@/core/texts/i18n';
import type { ProductFields } from '@/store/products/types';
import { Text } from '@/ui/texts/Text';
import { PullUp, usePullUp } from '@/ui/windows/PullUp';

interface Help {
  title?: string;
  text?: string;
}

/** The server explains some fields; their blocks open the sheets. */
export function HelpSheets({ fields }: { fields: ProductFields }) {
  const { filter_tag: tags, order_in_list: order, additional_text: text } = fields;
  return (
    <>
      {tags && (
        <HelpSheet
          uid={PullUp.UID.CREATE_PRODUCT_SORTING}
          help={{ title: tags.info_title, text: tags.info as string | undefined }}
        />
      )}
      {order && <HelpSheet uid={PullUp.UID.CREATE_PRODUCT_ORDER_IN_LIST} help={order.info as Help} />}
      {text && <HelpSheet uid={PullUp.UID.CREATE_PRODUCT_ADDITIONAL_TEXT} help={text.info as Help} />}
    </>
  );
}

function HelpSheet({ uid, help }: { uid: string; help?: Help }) {
  const { hide } = usePullUp();
  return (
    <PullUp.Component uid={uid} isFilled submitTitle={t('common.got_it')} onSubmit={() => void hide(uid)}>
      <PullUp.Page title={help?.title ?? ''}>
        <Text>{help?.text}</Text>
      </PullUp.Page>
    </PullUp.Component>
  );
}
