import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/core/texts/i18n';
import { Button } from '@/ui/buttons/Button';
import { Touchable } from '@/ui/buttons/Touchable';
import type { MaterialIconsName } from '@/ui/theme/iconNames';
import { colors, radii, rem, sizes, spaces } from '@/ui/theme/theme';

interface Tool {
  icon: MaterialIconsName;
  label: string;
  /** Without it the tool isn't there. */
  onPress?: () => void;
  testID: string;
}

export interface StageProps {
  disabled?: boolean;
  /** The photos are only shown here: this leads to where they can be changed. */
  onEdit?: () => void;
}

interface Props extends StageProps {
  children: ReactNode;
  /** What can be done to the picture, at its upper corners. */
  left?: Tool[];
  right?: Tool[];
}

/** The large picture of a product. */
export function Stage({ children, left = [], right = [], disabled, onEdit }: Props) {
  const drawTools = (tools: Tool[], corner: StyleProp<ViewStyle>) => (
    <View style={[styles.tools, corner]}>
      {tools.map(
        ({ icon, label, onPress, testID }) =>
          onPress && (
            <Touchable
              key={testID}
              aria-label={label}
              disabled={disabled}
              feedback="fade"
              onPress={onPress}
              style={styles.tool}
              testID={testID}
            >
              <MaterialIcons name={icon} size={rem(1.2)} color={colors.white} />
            </Touchable>
          ),
      )}
    </View>
  );
  return (
    <View style={styles.stage}>
      {children}
      {onEdit ? (
        <Button
          kind="light"
          title={t('common.edit')}
          disabled={disabled}
          onPress={onEdit}
          layout={styles.edit}
          testID="btn_media_edit"
        />
      ) : (
        <>
          {drawTools(left, styles.left)}
          {drawTools(right, styles.right)}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  stage: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  tools: { position: 'absolute', top: spaces.s, flexDirection: 'row', gap: spaces.s },
  left: { left: spaces.s },
  right: { right: spaces.s },
  tool: {
    width: sizes.touch,
    height: sizes.touch,
    borderRadius: sizes.touch / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  edit: { position: 'absolute', left: spaces.m, right: spaces.m, bottom: spaces.m },
});
