/*
 * Shows a dial code as a pressable field and lets the user change it in a bottom sheet that lists
 * countries under letter headings. Pressing the field opens the sheet; pressing a country closes
 * it, updates the field and reports the country's two codes to the owner. The props seed the state
 * once, so a later change of them has no effect while the component stays mounted. Headings and
 * countries are rows of one flat list, and all have the same height so that positions can be
 * computed without measuring.
 */
import { useState } from 'react';
import { FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { COUNTRY_CODES, type Country } from '@/constants/country_codes';
import { useAppSelector } from '@/core/store';
import { Touchable } from '../buttons';
import { DragScrollView } from '../drag';
import { Icon } from '../icons';
import { SheetCard, SwipeModal } from '../sheets';
import { AppText } from '../text';
import { ColorsV2, Fonts } from '../theme';

interface CountryCodeSelectorProps {
  /** Where it starts; from then on it shows what was chosen. */
  countryCode: string;
  /**
   * Shown in the field as it is. It isn't looked up from countryCode, so the owner has to pass two
   * that belong together.
   */
  dialCode: string;
  onPress: (countryCode: string, dialCode: string) => void;
}

const TITLE = 'Country code';
/**
 * The row style and getItemLayout both use this. If a row were drawn at another height, the
 * computed offsets would drift and the list would show gaps or the wrong rows while scrolling.
 */
const ROW_HEIGHT = 48;

/** The dialling code before a phone number, with a sheet of all countries. */
export function CountryCodeSelector({ countryCode, dialCode, onPress }: CountryCodeSelectorProps) {
  // The sheet is 80 shorter than the device: a height of 844 gives one of 764.
  const height = useAppSelector((state) => state.device.height);
  const [isShowModal, setIsShowModal] = useState(false);
  // The country code is kept beside the dial code because countries can share one, as the US and
  // Canada do with +1. The list marks its row by the country code.
  const [chosen, setChosen] = useState({ code: countryCode, dial_code: dialCode });

  const open = () => {
    Keyboard.dismiss();
    setIsShowModal(true);
  };
  // The field changes without waiting for the owner, who is told but can't refuse the choice.
  const choose = (country: Country) => {
    setIsShowModal(false);
    setChosen(country);
    onPress(country.code, country.dial_code);
  };

  return (
    <>
      <Touchable aria-label={`${TITLE} ${chosen.dial_code}`} onPress={open} style={styles.field}>
        <AppText style={styles.text}>{chosen.dial_code}</AppText>
        <Icon color={ColorsV2.APP_LIGHT_GREY_BLUE} name="chevron-down" size={14} />
      </Touchable>
      <SwipeModal
        height={height - 80}
        isBottomAlign
        label={TITLE}
        onClose={() => setIsShowModal(false)}
        visible={isShowModal}
      >
        <SheetCard onClose={() => setIsShowModal(false)} title={TITLE}>
          <CountryList chosenCode={chosen.code} onChoose={choose} />
        </SheetCard>
      </SwipeModal>
    </>
  );
}

function CountryList(props: { chosenCode: string; onChoose: (country: Country) => void }) {
  // Puts the first letter of each group's first country before the group, so a group that begins
  // with Austria becomes 'A', Austria and so on. An empty group would throw here. The letters also
  // serve as row keys next to the country codes, so two groups must not begin with the same
  // letter.
  const rows = COUNTRY_CODES.flatMap((group) => [group[0].name[0].toUpperCase(), ...group]);
  return (
    <FlatList
      contentContainerStyle={styles.list}
      data={rows}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: index * ROW_HEIGHT })}
      initialNumToRender={20}
      keyboardShouldPersistTaps="handled"
      keyExtractor={(row) => (typeof row === 'string' ? row : row.code)}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <View style={styles.row}>
            <AppText role="heading" style={styles.letter}>
              {item}
            </AppText>
          </View>
        ) : (
          <Touchable onPress={() => props.onChoose(item)} style={[styles.row, styles.country]}>
            <AppText
              numberOfLines={1}
              style={[styles.text, styles.name, item.code === props.chosenCode && styles.chosen]}
            >
              {item.name}
            </AppText>
            <AppText color={ColorsV2.APP_LIGHT_GREY_BLUE} style={styles.text}>
              {item.dial_code}
            </AppText>
          </Touchable>
        )
      }
      renderScrollComponent={(scroll) => <DragScrollView {...scroll} />}
    />
  );
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', gap: 4, minWidth: 44, minHeight: 44 },
  text: { ...Fonts.Styles.Body1, color: ColorsV2.APP_WHITE },
  list: { paddingHorizontal: 16, paddingBottom: 50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW_HEIGHT },
  country: { borderBottomWidth: 1, borderColor: '#222D3D' },
  letter: { ...Fonts.Styles.Subhead, color: ColorsV2.APP_LIGHT_GREY_BLUE },
  name: { flex: 1 },
  chosen: { fontFamily: Fonts.INTER_BOLD, color: ColorsV2.APP_MINT },
});
