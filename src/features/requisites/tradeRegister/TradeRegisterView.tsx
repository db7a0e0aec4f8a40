import FontAwesome from '@expo/vector-icons/FontAwesome';
import { StyleSheet } from 'react-native';

import { t } from '@/core/texts/i18n';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { links } from '@/platform/links';
import { useAppSelector } from '@/store/hooks';
import { getShopName, getShopUrl } from '@/store/shop/selectors';
import { InlineLink } from '@/ui/buttons/InlineLink';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/texts/Text';
import { useCopy } from '@/ui/texts/useCopy';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';

import { TypedField } from '../fields/TypedField';
import { FormSection } from '../FormSection';
import { DATE } from '../tables/common';
import type { TradeRegister } from './useTradeRegister';

/** The state's services online: there a shop is entered into the register. */
const PORTAL = 'https://portal.gov.by/';

const FIELDS = [
  { name: 'trade_number', title: t('requisites_rb.trade_reg.input_code'), isNumeric: true },
  { name: 'trade_date', title: t('requisites_rb.trade_reg.input_date'), isNumeric: true, mask: DATE },
];

/** A Belarusian shop's entry in the trade register, and the address that the register asks for. */
export function TradeRegisterView({ register }: { register: TradeRegister }) {
  const { push } = useAppNavigation();
  const hasName = !!useAppSelector(getShopName);
  return (
    <FormSection title={t('requisites_rb.trade_reg.title')}>
      {hasName ? (
        <>
          <Text>
            {t('requisites_rb.trade_reg.desc_body_2').trim()}{' '}
            <InlineLink onPress={() => void links.open(PORTAL)}>
              {t('requisites_rb.trade_reg.desc_link_2')}
            </InlineLink>
          </Text>
          <ShopAddress />
        </>
      ) : (
        <Text>
          <InlineLink onPress={() => push('SettingsAboutShop')}>
            {t('requisites_rb.trade_reg.desc_link')}
          </InlineLink>{' '}
          {t('requisites_rb.trade_reg.desc_body').trim()}
        </Text>
      )}
      {FIELDS.map((item) => (
        <TypedField
          key={item.name}
          item={item}
          value={String(register.record[item.name] ?? '')}
          onChange={register.set}
        />
      ))}
    </FormSection>
  );
}

function ShopAddress() {
  const url = useAppSelector(getShopUrl);
  const { isCopied, copy } = useCopy();
  return (
    <Touchable
      aria-label={`${t('common.copy')}: ${url}`}
      disabled={!url}
      feedback="fade"
      onPress={() => void copy(url)}
      style={styles.address}
      testID="btn_requisites_copy"
    >
      <Text style={styles.url}>{url}</Text>
      <FontAwesome
        name={isCopied ? 'check' : 'copy'}
        size={rem(1.1)}
        color={isCopied ? colors.green : colors.greenText}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  address: {
    minHeight: sizes.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.m,
    borderRadius: radii.field,
    backgroundColor: colors.ground,
  },
  url: { flex: 1, minWidth: 0 },
});
