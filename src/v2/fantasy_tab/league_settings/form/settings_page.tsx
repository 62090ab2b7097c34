import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { Failure } from '@/core/api';
import { KEYS, localize } from '@/core/localisation';
import { showAlert } from '@/core/message_bus';
import { CollapsingTitleScreen, DefaultHeader } from '@/navigation';
import { useSending, useUnsavedChanges } from '@/ui/hooks';
import { AppText } from '@/ui/text';
import { Fonts, useAppTheme } from '@/ui/theme';
import { leaveScreen } from '@/utils/leave_screen';
import { LeagueGoneView } from '../../league_detail/league_gone_view';

interface SettingsPageProps {
  title: string;
  /** What the page is for, where its title doesn't say. */
  subtitle?: string;
  /** Whether the user may change what stands here. */
  isEditable: boolean;
  /** Why it is too late for changes, once it is. */
  lateNote?: string;
  /** The league has been deleted, or the user has left it: the page says so. */
  isGone?: boolean;
  /** From then on, nothing takes the page away unasked. */
  isChanged?: boolean;
  /** Else "SAVE" is faded, as it is until something has been changed. */
  canSave?: boolean;
  /** What saves the page, in a word. */
  saveText?: string;
  /** The page marks the usual choices with a star, and says so beside its title. */
  hasDefaults?: boolean;
  /** Why it can't be saved as it is, in words. */
  findFault?: () => string | undefined;
  save: () => Promise<Partial<Failure> | undefined>;
  children: ReactNode;
}

function DefaultsLegend() {
  const { mint, secondaryText } = useAppTheme();
  return (
    <AppText color={secondaryText} style={Fonts.Styles.Body3}>
      <AppText color={mint} inheritStyles>
        {'* '}
      </AppText>
      {localize(KEYS.common.usual)}
    </AppText>
  );
}

/** A page of settings with "SAVE" at its top. What was typed stays until the server has taken it. */
export function SettingsPage({
  title,
  subtitle,
  isEditable: mayEdit,
  lateNote,
  isGone,
  isChanged,
  canSave = isChanged,
  saveText,
  hasDefaults,
  findFault,
  save,
  children,
}: SettingsPageProps) {
  const navigation = useNavigation();
  const { loading, send } = useSending();
  useUnsavedChanges(!!isChanged && !isGone);
  const isEditable = mayEdit && !lateNote;
  const refuse = (reason: string) =>
    void showAlert({ title: localize(KEYS.common.refused), message: reason });

  const submit = () => {
    const fault = findFault?.();
    if (fault) return refuse(fault);
    return send({
      request: save,
      onSuccess: () => leaveScreen(navigation),
      onErrors: ([reason]) => refuse(reason),
      toast: { icon: 'success', text: localize(KEYS.common.saved) },
    });
  };

  return (
    <CollapsingTitleScreen
      legend={hasDefaults && isEditable && !isGone && <DefaultsLegend />}
      rightContent={
        isEditable &&
        !isGone && (
          <DefaultHeader.TextButton
            disabled={canSave === false}
            loading={loading}
            onPress={submit}
            text={saveText ?? localize(KEYS.common.Save).toUpperCase()}
          />
        )
      }
      subtitle={
        isEditable || isGone ? subtitle : (lateNote ?? localize(KEYS.leagueSettings.readOnly))
      }
      title={title}
    >
      {isGone ? <LeagueGoneView /> : children}
    </CollapsingTitleScreen>
  );
}
