/*
 * Lays out the buttons in their various states and with long texts, for comparing them by eye. The
 * entries share `save` and `states`, spread in that order, so a state can add to the common props.
 * The handlers given are `noAction`, so a press on a sample has no effect outside the button.
 */
import { View } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { Icon } from '../icons';
import { LONG_TEXT, noAction, SampleRow, type Samples } from '../samples';
import { ColorsV2 } from '../theme';
import {
  AcceptCancelButton,
  AppButtonWithIconAndTwoLineText,
  ButtonLeagueInviteFriends,
  FlatButton,
  FooterButton,
  GradientButton,
  HeaderButton,
  LatestTrendingToggle,
  OutlineButton,
  RoundIconButton,
} from '.';

const save = { text: 'SAVE', onPress: noAction };
/**
 * Plain, loading and disabled. The buttons drawn from this list take `disable`, not React Native's
 * `disabled`. The list is fixed, so its indexes can serve as keys.
 */
const states = [{}, { loading: true }, { disable: true }];

/**
 * Each value is a function, so nothing is drawn before it is called.
 */
export const samples: Samples = {
  // The fourth button is disabled like the third, but with `showDisableGrayBackground`, so the two
  // can be compared side by side.
  Gradient: () => (
    <>
      <SampleRow>
        {states.map((state, key) => (
          <GradientButton key={key} {...save} {...state} />
        ))}
        <GradientButton {...save} disable showDisableGrayBackground />
      </SampleRow>
      <SampleRow>
        <GradientButton {...save} size="small" type="dark" />
        <GradientButton {...save} gradient={ColorsV2.GRADIENT_PURPLE} maxWidth={120} size="small" />
        <GradientButton {...save} iconComponent={<Icon name="lock-closed" size={18} />} />
      </SampleRow>
      <GradientButton {...save} numberOfLines={1} text={LONG_TEXT} textIcon={AppImages.invite} />
    </>
  ),
  // The long text stands outside the row, where it has no neighbours to share the width with.
  Outline: () => (
    <>
      <SampleRow>
        {states.map((state, key) => (
          <OutlineButton key={key} {...save} {...state} />
        ))}
      </SampleRow>
      <OutlineButton {...save} text={LONG_TEXT} />
    </>
  ),
  // The states go in without `save`, as these samples have no text.
  Round: () => (
    <SampleRow>
      {states.map((state, key) => (
        <RoundIconButton key={key} {...state} />
      ))}
      <RoundIconButton backgroundColor={ColorsV2.APP_BLUE} type="dark" />
      <RoundIconButton borderColor={ColorsV2.APP_MINT} hideShadow showBackArrow showOutline />
    </SampleRow>
  ),
  'In one colour': () => (
    <>
      <AppButtonWithIconAndTwoLineText
        borderStyle="dashed"
        color={ColorsV2.APP_ORANGE}
        onPress={noAction}
        source={AppImages.invite2}
        text="RECRUIT"
        text2={LONG_TEXT}
      />
      <ButtonLeagueInviteFriends color={ColorsV2.APP_MINT} onPressInvite={noAction} />
    </>
  ),
  Flat: () => (
    <>
      <SampleRow>
        {states.map((state, key) => (
          <FlatButton key={key} {...save} {...state} />
        ))}
        <FlatButton {...save} borderColor={ColorsV2.APP_MINT} textIcon={AppImages.check} />
      </SampleRow>
      <FlatButton {...save} text={LONG_TEXT} />
    </>
  ),
  'Accept and cancel': () => (
    <SampleRow>
      <AcceptCancelButton text="Accept" />
      <AcceptCancelButton isCancel text="Decline" />
      <AcceptCancelButton loading text="Accept" />
    </SampleRow>
  ),
  'In a header': () => (
    <View style={{ flexDirection: 'row', alignItems: 'center', height: 48 }}>
      <HeaderButton showBackIcon text="League" />
      <HeaderButton showBackIcon tintColor={ColorsV2.APP_MINT} />
      <HeaderButton showCloseIcon />
      <HeaderButton loading text="Save" />
      <SampleRow>
        <LatestTrendingToggle />
        <LatestTrendingToggle initialFilter="trending" />
      </SampleRow>
    </View>
  ),
  // These take `active` where others take `disable`, so they bring their own list of states. The
  // second is active and loading at once.
  Footer: () =>
    [{ active: true }, { active: true, loading: true }, { active: false }].map((state, key) => (
      <FooterButton key={key} {...save} {...state} />
    )),
};
