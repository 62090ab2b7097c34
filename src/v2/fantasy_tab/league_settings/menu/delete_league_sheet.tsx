import { useState } from 'react';
import { View } from 'react-native';
import { isBracketLeague } from '@/constants/sports';
import { KEYS, localize } from '@/core/localisation';
import { useAppDispatch } from '@/core/store';
import { deleteLeague, type League } from '@/state/league';
import { OutlineButton } from '@/ui/buttons';
import { Field, FieldGroup } from '@/ui/inputs';
import { ValidationMessageBlock, ValidationMessageBlockConstants } from '@/ui/rows';
import { BottomSheetModal, SHEET_LOOK } from '@/ui/sheets';
import { AppText } from '@/ui/text';
import { createThemedStyleSheet, Fonts, useAppTheme } from '@/ui/theme';
import { matchesName } from './matches_name';
import type { LeagueExit } from './use_league_exit';

interface DeleteLeagueSheetProps extends LeagueExit {
  league: League;
  isVisible: boolean;
  onClose: () => void;
}

/** Deletes a league for everybody, once its name has been typed. */
export function DeleteLeagueSheet(props: DeleteLeagueSheetProps) {
  const { league, isVisible, onClose, loading, leave } = props;
  const styles = themed.useThemedStyles();
  const { salmon, secondaryText } = useAppTheme();
  const dispatch = useAppDispatch();
  const [typed, setTyped] = useState('');
  // The menu's other ways out may have been refused before.
  const [errors, setErrors] = useState<string[]>([]);
  const { linear } = KEYS.mainSettings.commish;
  const texts = isBracketLeague(league.sport, league.season_type)
    ? linear.deleteCbb
    : linear.delete;
  const [title, label] = [localize(texts.title), localize(texts.enterName)];
  const isMatch = matchesName(league.name, typed);

  const confirm = async () => {
    setErrors([]);
    await leave({ request: () => dispatch(deleteLeague(league.league_id)), onErrors: setErrors });
    setTyped('');
  };

  return (
    <BottomSheetModal
      {...SHEET_LOOK}
      isVisible={isVisible}
      keyboardSpace
      onClose={onClose}
      title={title}
    >
      <View style={styles.content}>
        <ValidationMessageBlock
          isInset
          messages={errors}
          type={ValidationMessageBlockConstants.MessageType.Error}
        />
        <AppText style={styles.warning}>{localize(texts.confirm)}</AppText>
        <FieldGroup title={label}>
          <Field
            accessibilityLabel={label}
            autoCorrect={false}
            onChangeText={setTyped}
            value={typed}
          />
        </FieldGroup>
        <OutlineButton
          borderColor={isMatch ? salmon : secondaryText}
          disable={!isMatch}
          height={48}
          loading={loading}
          loadingColor={salmon}
          onPress={confirm}
          text={title.toUpperCase()}
        />
      </View>
    </BottomSheetModal>
  );
}

const themed = createThemedStyleSheet((theme) => ({
  content: { gap: 24 },
  warning: { ...Fonts.Styles.Body2, color: theme.primaryText },
}));
