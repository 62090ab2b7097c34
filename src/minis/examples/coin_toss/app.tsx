/*
 * Lets the user pick a league-mate and tosses a coin between the two. The outer component sorts
 * out the cases without a league, without loaded members or without anybody else, so the inner one
 * can count on at least one mate. There a toss draws its side at once, but the text keeps it back
 * until the coin reports that it has landed. Mate, toss and landing together decide what is said
 * and which buttons work.
 */
import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Button, Fonts, type MiniProps, Text, Theme } from 'tavolen-minis';
import { findLeague } from '../shared/league';
import { Notice, Waiting } from '../shared/notice';
import { Coin, type Side } from './coin';

interface Person {
  user_id: string;
  display_name?: string;
}

/**
 * Covers both a missing person and one without a display name.
 */
const nameOf = (person?: Person) => person?.display_name ?? 'Somebody';

/**
 * Takes the first letters of at most two words: "ann mary lee" becomes "AM". The question mark
 * stands on the coin until a mate is chosen.
 */
const initialsOf = (person?: Person) =>
  person
    ? nameOf(person)
        .split(/\s+/)
        .slice(0, 2)
        .map((word) => word.charAt(0).toUpperCase())
        .join('')
    : '?';

/** Settles by a coin which of two league-mates begins. */
export default function CoinToss({ context, _onLoadComplete }: MiniProps) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: said once
  useEffect(_onLoadComplete, []);
  const { user } = context;
  const league = findLeague(context);
  if (!league || !user) return <Notice text="Join a league to toss a coin with its members." />;
  // An entry that is missing means the members have yet to arrive, which differs from a list that
  // holds only the user; that case gets its own notice below.
  const members = context.usersInLeagueMap[league.league_id];
  if (!members) return <Waiting />;
  const mates = Object.values(members).filter(({ user_id }) => user_id !== user.user_id);
  if (mates.length === 0) return <Notice text="Nobody else is in this league yet." />;
  // The key makes another league start afresh, so that no mate or result is carried over from the
  // former one.
  return <Toss key={league.league_id} leagueName={league.name} mates={mates} user={user} />;
}

interface TossProps {
  user: Person;
  leagueName: string;
  mates: readonly Person[];
}

function Toss({ user, leagueName, mates }: TossProps) {
  const [mate, setMate] = useState<Person>();
  // The side is wrapped in an object so that each toss is a new value. With the bare word, heads
  // after heads would be no change of state.
  const [toss, setToss] = useState<{ side: Side }>();
  const [hasLanded, setHasLanded] = useState(false);
  // The time between the throw and the landing. Choosing and throwing are both blocked then, so
  // the result can't be credited to another mate.
  const isInTheAir = !!toss && !hasLanded;

  // The old toss has to go with the old mate, or its result would at once be read as one against
  // the new mate.
  function choose(chosen: Person) {
    setMate(chosen);
    setToss(undefined);
    setHasLanded(false);
  }

  // Taking back the landing matters on a second toss: otherwise the text would give away the new
  // side while the coin still turns.
  function throwCoin() {
    setHasLanded(false);
    setToss({ side: Math.random() < 0.5 ? 'heads' : 'tails' });
  }

  // The order of the checks counts. The flight comes before the result, since the side is already
  // known during it; past the third check a toss exists and has landed.
  function describe(): string {
    if (!mate) return 'Who do you toss with?';
    if (isInTheAir) return 'In the air…';
    if (!toss) return `Heads for you, tails for ${nameOf(mate)}`;
    return toss.side === 'heads' ? 'You begin' : `${nameOf(mate)} begins`;
  }

  return (
    <View style={styles.fill}>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <Coin
          heads={initialsOf(user)}
          onLanded={() => setHasLanded(true)}
          tails={initialsOf(mate)}
          toss={toss}
        />
        <Text accessibilityLiveRegion="polite" style={hasLanded ? styles.result : styles.quiet}>
          {describe()}
        </Text>
        <Text style={styles.league}>{leagueName}</Text>
        <View accessibilityRole="radiogroup" style={styles.mates}>
          {mates.map((person) => {
            // Before any choice the right side is undefined, so nobody is marked. Ids are compared
            // because two members may share a name.
            const isChosen = person.user_id === mate?.user_id;
            return (
              <Pressable
                accessibilityRole="radio"
                aria-checked={isChosen}
                aria-label={nameOf(person)}
                disabled={isInTheAir}
                hitSlop={6}
                key={person.user_id}
                onPress={() => choose(person)}
                style={[styles.mate, isChosen && styles.chosen]}
              >
                <Text numberOfLines={1} style={styles.name}>
                  {nameOf(person)}
                </Text>
              </Pressable>
            );
          })}
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <Button
          disable={!mate || isInTheAir}
          onPress={throwCoin}
          text={hasLanded ? 'Toss again' : 'Toss the coin'}
        />
      </View>
    </View>
  );
}

/**
 * The quiet and the result text share a line height of 32 although their fonts differ, so a
 * one-line result doesn't shift what stands below it.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: Theme.backgroundBase },
  page: { flexGrow: 1, alignItems: 'center', padding: 16, paddingTop: 32, gap: 24 },
  quiet: {
    ...Fonts.Styles.Body1,
    lineHeight: 32,
    color: Theme.secondaryText,
    textAlign: 'center',
  },
  result: { ...Fonts.Styles.H3, lineHeight: 32, color: Theme.primaryText, textAlign: 'center' },
  league: { ...Fonts.Styles.Menu, color: Theme.secondaryText, marginBottom: -12 },
  mates: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  mate: {
    minHeight: 32,
    maxWidth: '100%',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Theme.backgroundCard,
    backgroundColor: Theme.backgroundCard,
    justifyContent: 'center',
    paddingHorizontal: 14,
  },
  chosen: { backgroundColor: `${Theme.mint}40`, borderColor: Theme.mint },
  name: { ...Fonts.Styles.Body2, color: Theme.primaryText },
  foot: { padding: 16, paddingBottom: 9 },
});
