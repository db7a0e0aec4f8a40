import { ScrollView, StyleSheet, View } from 'react-native';

import { openLink } from '@/core/start/openLink';
import { useAppSelector } from '@/store/hooks';
import type { NewsItem } from '@/store/progress/types';
import { isUserShopOfficer } from '@/store/role/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Photo } from '@/ui/photos/Photo';
import { Text } from '@/ui/texts/Text';
import { colors, radii, rem, spaces } from '@/ui/theme/theme';

import { YesterdayTile } from './YesterdayTile';

/** Yesterday's figures, then what the marketplace has to say. */
export function NewsFeed({ news }: { news: readonly NewsItem[] }) {
  const isOfficer = useAppSelector(isUserShopOfficer);
  if (!isOfficer && !news.length) return <View style={styles.row} />;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.feed}
      contentContainerStyle={styles.row}
    >
      {isOfficer && <YesterdayTile />}
      {news.map((item, index) => (
        <NewsTile key={index} item={item} testID={`news_${index}`} />
      ))}
    </ScrollView>
  );
}

const NewsTile = ({ item: { title, img, link }, testID }: { item: NewsItem; testID: string }) => (
  <Touchable
    role={link ? 'link' : 'none'}
    aria-label={title}
    disabled={!link}
    onPress={() => link && void openLink(link)}
    style={styles.tile}
    testID={testID}
  >
    {!!img && (
      <>
        <Photo uri={img} style={StyleSheet.absoluteFill} />
        <View style={styles.veil} />
      </>
    )}
    <Text kind="d3" bold color={colors.white} numberOfLines={3} style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  feed: { flexGrow: 0 },
  row: { gap: spaces.m, paddingHorizontal: spaces.l, paddingVertical: spaces.l },
  tile: {
    width: rem(7.5),
    height: rem(9.5),
    justifyContent: 'flex-end',
    padding: spaces.m,
    borderRadius: radii.card,
    backgroundColor: colors.quietText,
    overflow: 'hidden',
  },
  title: { textShadowColor: 'rgba(0, 0, 0, 0.6)', textShadowRadius: 4 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
});
