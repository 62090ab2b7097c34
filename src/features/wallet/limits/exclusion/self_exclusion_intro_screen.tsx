import { useAppNavigation } from '@/navigation';
import { GradientButton } from '@/ui/buttons';
import { ExclusionPage, ExclusionText } from './exclusion_page';

export function SelfExclusionIntroScreen() {
  const { navigate } = useAppNavigation();
  return (
    <ExclusionPage
      foot={<GradientButton onPress={() => navigate('SelfExclusionSelectScreen')} text="START" />}
      title="Self Exclusion"
    >
      <ExclusionText>
        Tavolen is committed to the safety of its users and to an accountable experience. Some
        people may find it hard to control how much they play in paid-entry contests. Self-exclusion
        is a proactive tool for them.
      </ExclusionText>
      <ExclusionText>
        It lets you choose a timeframe during which you cannot take part in paid-entry contests of
        skill. Select "Start" to learn more and to begin.
      </ExclusionText>
    </ExclusionPage>
  );
}
