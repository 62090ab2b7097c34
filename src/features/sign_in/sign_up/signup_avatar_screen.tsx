import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDefaultAvatarList, getImageSource } from '@/assets/catalogues/built_in_avatars';
import { KEYS, localize } from '@/core/localisation';
import { useAppNavigation } from '@/navigation';
import { useAppWindowDimensions } from '@/ui/hooks';
import { Picture } from '@/ui/images';
import { PageCarousel, PageDots } from '@/ui/onboarding';
import { OptionPressable } from '@/ui/options';
import { ColorsV2 } from '@/ui/theme';
import { sliceIntoChunks } from '@/utils/shorten_lists';
import { COLUMN, Step, StepButton } from '../form/step';

interface Props {
  onSelectAvatar: (avatar: string) => void;
  isAllowGoBack?: boolean;
}

const COLUMNS = 3;
const PAGE_SIZE = 9;
const TILE_MARGIN = 8;

/** The built-in avatars, to choose one from. */
export function SignupAvatarScreen({ onSelectAvatar, isAllowGoBack }: Props) {
  const navigation = useAppNavigation();
  const screen = useAppWindowDimensions();
  const [avatar, setAvatar] = useState('');
  const [page, setPage] = useState(0);
  const avatars = getDefaultAvatarList();
  const pages = sliceIntoChunks(avatars, PAGE_SIZE);
  const width = Math.min(screen.width, COLUMN.maxWidth) - 2 * COLUMN.paddingHorizontal;
  const tile = Math.floor(width / COLUMNS) - 2 * TILE_MARGIN;

  const submit = () => {
    onSelectAvatar(avatar);
    navigation.goBack();
  };

  return (
    <Step
      footer={<StepButton disabled={!avatar} form={{ submit }} text={localize(KEYS.common.next)} />}
      title={localize(KEYS.createAccount.avatarTitle)}
      wayOut={isAllowGoBack ? 'back' : 'close'}
    >
      <PageCarousel index={page} onIndexChange={setPage} width={width}>
        {pages.map((ids) => (
          <View key={ids[0]} role="radiogroup" style={styles.grid}>
            {ids.map((id) => (
              <OptionPressable
                accessibilityLabel={`Avatar ${avatars.indexOf(id) + 1}`}
                selected={id === avatar}
                key={id}
                onPress={() => setAvatar(id)}
                style={[styles.tile, { width: tile, height: tile }, id === avatar && styles.chosen]}
              >
                <Picture size={tile - 20} source={getImageSource(id) ?? id} />
              </OptionPressable>
            ))}
          </View>
        ))}
      </PageCarousel>
      <PageDots color={ColorsV2.APP_GREY_500} index={page} numItems={pages.length} />
    </Step>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  tile: {
    margin: TILE_MARGIN,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 3,
    borderColor: 'transparent',
    backgroundColor: ColorsV2.APP_DARK_GREY_BLUE,
  },
  chosen: { borderColor: ColorsV2.CTA },
});
