/*
 * Searches for addresses while the customer types and opens the map at the chosen one. Each change
 * of the text sends a search, and its answer replaces the list unless a later search has already
 * been shown. A choice fetches the full address and passes it on with the flow params. Both
 * requests can answer late, so refs remember which search and which choice still count.
 */
import type { AddressPredictionDescription } from 'kad-contracts/maps';
import { CouldNotLoad, type ScreenProps, safeNavigate } from 'kad-engine';
import { CustomText, Fonts, focusRing, Touchable, theme } from 'kad-ui-library';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { addressApi } from '../../../customer/addresses/api';
import { ChevronRightButtonIcon } from '../../../icons/kitIcons';
import { LineIcon } from '../../../icons/LineIcon';
import { AddressPage, AddressTitle } from '../AddressPage';
import { showAddressNotFound } from '../dialogs';
import { AddressPinIcon, locateLine } from '../icons';

const { colors } = theme;

/** Fewer letters name no street yet. */
const SHORTEST_SEARCH = 3;

export function FindAddressScreen({ route, navigation }: ScreenProps<'kad-module-rushko-FindAddressScreen'>) {
  // The flow params are passed on untouched. Here a missing `hasGMS` hides the row for the current
  // location.
  const flow = route.params ?? {};
  const [text, setText] = useState('');
  const [predictions, setPredictions] = useState<AddressPredictionDescription[]>([]);
  const [hasNoMatch, setHasNoMatch] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // `sent` numbers the searches and `shown` is the number of the one on the screen. They live in a
  // ref because a waiting search must read the current values after its answer, not those of the
  // render that started it.
  const searches = useRef({ sent: 0, shown: 0 });
  const lastChoice = useRef<string>(undefined);

  const search = async (typed: string) => {
    setText(typed);
    const number = searches.current.sent + 1;
    searches.current.sent = number;
    const { ok, result } = await addressApi.getPredictions(typed);
    // Compared with `shown` and not with `sent`, so that results keep coming during fast typing.
    // If searches 1, 2 and 3 are out and 2 answers first, it is shown; 1 is then dropped, and 3
    // still replaces it.
    if (number < searches.current.shown) return;
    searches.current.shown = number;
    // Short texts are searched too, but get no message: with 'ab' neither an empty list nor a
    // failure is reported. Spaces at the ends don't count.
    const namesStreet = typed.trim().length >= SHORTEST_SEARCH;
    setPredictions(result?.predictions ?? []);
    // Only an empty list means no match. A failed search without a list leaves this false and
    // shows the retry instead.
    setHasNoMatch(result?.predictions?.length === 0 && namesStreet);
    setHasFailed(!ok && namesStreet);
  };

  const searchAgain = () => {
    // Hides the message at once, while the repeated search is under way; if that fails too, it
    // comes back.
    setHasFailed(false);
    search(text);
  };

  const choose = async ({ place_id }: AddressPredictionDescription) => {
    Keyboard.dismiss();
    // Set before the request, so that tapping a second row makes the answer for the first one
    // outdated.
    lastChoice.current = place_id;
    const address = await addressApi.getAddress(place_id ?? '');
    // An answer is dropped when another row was chosen meanwhile or the customer has left the
    // page. Otherwise it would open a map or a dialog over whatever they are doing now.
    if (lastChoice.current !== place_id || !navigation.isFocused()) return;
    if (address) safeNavigate('kad-module-rushko-AddLocationScreen', { ...flow, address });
    else showAddressNotFound();
  };

  return (
    <AddressPage heading="ADD A NEW ADDRESS">
      <View style={styles.page}>
        <View style={styles.title}>
          <AddressTitle value="Let’s find your address" />
        </View>
        <AddressSearchBar text={text} onSearchChanged={search} />
        {predictions.map((prediction, index) => (
          <PredictionListItem
            key={prediction.place_id}
            prediction={prediction}
            hasLineAbove={index > 0}
            onPress={() => choose(prediction)}
          />
        ))}
        {hasNoMatch && (
          <CustomText value="We found no such address." accessibilityLiveRegion="polite" style={styles.noMatch} />
        )}
        {!predictions.length && flow.hasGMS && (
          <Row
            icon={<LineIcon line={locateLine} size={24} color={colors.brindleTeal} />}
            text="Use my current location"
            onPress={() => safeNavigate('kad-module-rushko-AddLocationScreen', flow)}
          />
        )}
        {hasFailed && <CouldNotLoad onRetry={searchAgain} />}
      </View>
    </AddressPage>
  );
}

/** A field that takes the focus while its page is still sliding in loses it again. */
const FOCUS_DELAY_MS = 100;

/**
 * The text belongs to the screen, which needs it to repeat a search; only the focus is kept here,
 * for the ring around the bar.
 */
function AddressSearchBar({ text, onSearchChanged }: { text: string; onSearchChanged: (text: string) => void }) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Runs once, when the bar appears. Clearing the timer keeps it from firing after a quick
  // departure.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.searchBar, isFocused && focusRing]}>
      <View style={styles.icon}>
        <AddressPinIcon size={46} color={colors.brindleTeal} />
      </View>
      <TextInput
        ref={field}
        value={text}
        onChangeText={onSearchChanged}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        placeholder="Enter Your Delivery Address"
        placeholderTextColor={colors.greyLighter}
        accessibilityLabel="Search"
        allowFontScaling={false}
        autoCorrect={false}
        style={styles.field}
      />
    </View>
  );
}

interface RowProps {
  hasLineAbove?: boolean;
  onPress: () => void;
}

function PredictionListItem({ prediction, ...row }: RowProps & { prediction: AddressPredictionDescription }) {
  // A prediction without structured formatting shows its description alone. With 'Long Street' and
  // 'Cape Town' the row reads 'Long Street, Cape Town', while its label is just 'Long Street'.
  const title = prediction.structured_formatting?.main_text ?? prediction.description;
  const text = [title, prediction.structured_formatting?.secondary_text].filter(Boolean).join(', ');
  return (
    <Row {...row} icon={<AddressPinIcon size={38} color={colors.greyLighter} />} text={text} label={title.trim()} />
  );
}

function Row({
  icon,
  text,
  label,
  hasLineAbove,
  onPress,
}: RowProps & { icon: ReactNode; text: string; label?: string }) {
  // With a label, the full text becomes the hint, so a screen reader can name the street first.
  // Without one there is no hint either, and the visible text has to name the row.
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityHint={label && text}
      onPress={onPress}
      style={[styles.row, hasLineAbove && styles.lineAbove]}
    >
      <View style={styles.icon}>{icon}</View>
      <CustomText value={text} fontSize={14} fontColor={colors.greyLight} style={styles.rowText} />
      <ChevronRightButtonIcon size={36} />
    </Touchable>
  );
}

/**
 * The left padding of `noMatch` lines its text up with that of the rows: 5 of padding, 40 for the
 * icon and a gap of 4 make 49. A change to one of these needs the same change there.
 */
const styles = StyleSheet.create({
  page: { margin: 20 },
  title: { marginVertical: 10 },
  searchBar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    paddingLeft: 4,
    borderWidth: 1,
    borderRadius: theme.borderRadius,
    borderColor: colors.skyDark,
  },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  field: {
    flex: 1,
    minWidth: 0,
    height: 54,
    paddingHorizontal: 4,
    fontFamily: Fonts.OpenSansSemiBold600,
    fontSize: 14,
    color: colors.charcoalbase,
    // The bar wears the focus ring.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingLeft: 5, paddingVertical: theme.padding / 2 },
  lineAbove: { borderTopWidth: 1, borderColor: colors.skyBase },
  rowText: { flex: 1 },
  noMatch: { paddingLeft: 49, paddingVertical: theme.padding / 2, fontSize: 14, color: colors.greyLight },
});
