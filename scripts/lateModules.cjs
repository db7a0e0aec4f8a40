/**
 * Shared by many screens, but only in the way of a page's start: the libraries and parts that it doesn't run. One that is
 * missing here costs time and nothing else.
 */
const LATE = [
  'node_modules/(color|color-convert|color-name|color-string|fast-deep-equal)/',
  '@react-navigation/(core/lib/module/(getPatternParts|queryString)|elements/lib/module/Header/HeaderSearchBar)',
  '@react-navigation/core/node_modules/react-is/',
  'react-native-web/dist/exports/(ActivityIndicator|FlatList|InteractionManager|Modal|RefreshControl|TextInput)/',
  'react-native-web/dist/modules/(ImageLoader|modality|unitlessNumbers)/',
  'react-native/(\\w*SectionList|PanResponder|TouchHistoryMath)/',
  'react-native/(Batchinator|deepDiffer|FillRateHelper|FlatList|infoLog|ViewabilityHelper|Virtualize\\w+)/',
  'Animated/(AnimatedMock|NativeAnimated\\w+|SpringConfig|animations/(Decay|Spring)|nodes/Animated(Add|D|Mod|Mul|Sub|Track))',
  'src/store/(financeNew/|products/productForm|shop/shopAddress)',
  'src/ui/buttons/ButtonKit/',
  'src/ui/fields/(SelectField|StarsRow|Suggestions|Input/)',
  'src/ui/pickers/',
  'src/ui/pictures/(Bouquet|Cities|FirstImg|InitialBanner|NoSignal|UpdateApp)',
  'src/ui/(sections/Card|states/(DotsLoader|EmptyState|FailedLoad)|windows/(BottomCard|TopWindow))',
].map((path) => new RegExp(path.replaceAll('/', '[\\\\/]')));

/** A build names its modules by numbers: theirs begin here. */
const FIRST_LATE = 100_000;

function createModuleIdFactory() {
  const ids = new Map();
  return (path) => {
    if (!ids.has(path)) ids.set(path, ids.size + (LATE.some((late) => late.test(path)) ? FIRST_LATE : 0));
    return ids.get(path);
  };
}

/** Whether the text of a module, as it stands in a build, is that of a late one. */
const isLate = (module) => /,\d{6},(\[[^\]]*\]|{[^}]*})\);\s*$/.test(module);

module.exports = { createModuleIdFactory, isLate };
