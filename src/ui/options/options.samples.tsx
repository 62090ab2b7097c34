/*
 * Shows the pickers with set data, grouped by kind into entries of `samples`. Where a press must
 * come back as a prop, a `SampleOwner` holds the value and hands it to its child function with a
 * setter. The other entries pass constant props, so what changes there at a press is held by the
 * picker itself. The option arrays are shared between entries and are not altered by them.
 */
import { useWindowDimensions } from 'react-native';
import { AppImages } from '@/assets/catalogues/general';
import { LONG_TEXT, noAction, SampleOwner, type Samples } from '../samples';
import { redesignDarkTheme as theme } from '../theme';
import {
  AppSegmentControl,
  AppTabControl,
  HorizontalOptionSelector,
  HorizontalSelectGroup,
  PollOptionRow,
  RadioSelectGroup,
  VoteOptionRow,
} from '.';

/**
 * Values are numbers and names are their text: 8 becomes `{ value: 8, name: '8', description:
 * 'teams' }`.
 */
const sizes = [8, 10, 12, 14, 16, 18, 20, 22].map((value) => ({
  value,
  name: `${value}`,
  description: 'teams',
}));
/**
 * The position is the value, so Snake is 0 and the long text 3. Another order would change which
 * names the constants 0, 1 and `[0, 2]` below choose.
 */
const drafts = ['Snake', 'Linear', 'Auction', LONG_TEXT].map((name, value) => ({ name, value }));
const sections = [
  { name: 'GENERAL', value: 0 },
  { name: 'COMMISH', value: 1, iconSource: AppImages.lock, icon: AppImages.lock },
  { name: 'HISTORY', value: 2 },
];

function Segments() {
  const { width } = useWindowDimensions();
  // The control takes its width as a number, so it is reckoned from the window: 390 gives 358. The
  // hook renders it anew when the window changes.
  return (
    <SampleOwner initial={0}>
      {(selected, select) => (
        <AppSegmentControl
          backgroundColor={theme.backgroundBase}
          controls={sections}
          height={36}
          onSelect={select}
          selected={selected}
          width={width - 32}
        />
      )}
    </SampleOwner>
  );
}

export const samples: Samples = {
  // The first row has both a choice (10) and another default (12), so the two can be told apart.
  // The last one copies each size to add a footer, leaving `sizes` as it is for the boxes.
  Pills: () => (
    <>
      <SampleOwner initial={10}>
        {(size, choose) => (
          <HorizontalSelectGroup
            defaultValue={12}
            items={sizes}
            onSelected={choose}
            selectedValue={size}
          />
        )}
      </SampleOwner>
      <HorizontalSelectGroup itemWidth={150} items={drafts} selectedValues={[0, 2]} wrap />
      <HorizontalSelectGroup
        alignLeft
        flip
        itemBorderRadius={12}
        itemHeight={80}
        items={sizes.map((size) => ({ ...size, footer: 'Open' }))}
        selectedValue={8}
      />
    </>
  ),
  'Radio rows': () => (
    <SampleOwner initial={1}>
      {(draft, choose) => (
        <RadioSelectGroup
          items={drafts}
          onSelected={choose}
          paddingHorizontal={0}
          selectedValue={draft}
        />
      )}
    </SampleOwner>
  ),
  'Two columns, disabled': () => (
    <RadioSelectGroup
      disabled
      items={drafts.slice(0, 3)}
      paddingHorizontal={0}
      selectedValue={0}
      wrap
    />
  ),
  'Boxes: scrolled to the choice, and disabled': () => (
    <>
      <HorizontalOptionSelector
        items={sizes}
        label="Teams"
        onSelected={noAction}
        scrollToSelected
        selectedValue={20}
        selectionWidth={72}
      />
      <HorizontalOptionSelector
        items={sizes}
        label="Teams"
        onSelected={noAction}
        sectionDisabled
        selectedValue={10}
      />
    </>
  ),
  Segments,
  Tabs: () => (
    <AppTabControl
      barColor={theme.backgroundCard}
      controls={sections}
      selected={0}
      selectedColor={theme.mint}
    />
  ),
  // The last row has neither `id` nor `numVotes`, hence no bar and no chip; the first shows that
  // an `id` of 0 still brings the bar.
  Poll: () => (
    <>
      <SampleOwner initial={true}>
        {(selected, select) => (
          <PollOptionRow
            id={0}
            isPublic
            numVotes="7"
            onPress={() => select(!selected)}
            percentVote={0.7}
            selected={selected}
            text="Sunday evening"
          />
        )}
      </SampleOwner>
      <PollOptionRow id={1} numVotes="3" percentVote={0.3} selected={false} text={LONG_TEXT} />
      <PollOptionRow selected={false} text="Don't show me this again" />
    </>
  ),
  // No owner is needed, as these rows tick themselves. The second has an `id` but no share, which
  // draws an empty bar.
  Vote: () => (
    <>
      <VoteOptionRow
        bottomText="ada, ben and 2 more"
        id={0}
        isPublic
        numVotes="4"
        percentVote={1}
        selected
        text="Veto"
      />
      <VoteOptionRow disabled id={1} numVotes="0" text="Allow" />
    </>
  ),
};
