/*
 * Answers what signed-in people read and change about their own accounts, along with the app's
 * information and the download link, which need no sign-in. Most resolvers find the account
 * through ownAccount, change it in place and return the new state. Changes that other devices must
 * learn of go through the helpers of own_record, which write and publish together; the rest, such
 * as dismissals and rewards, are only stored.
 */
import { type Context, type Domain, Refusal, requireUser } from '../domain';
import { recordCall } from '../outside_services/recorder';
import { listGamesOnOffer } from './games_on_offer';
import { LEGAL_TEXTS } from './legal_texts';
import { announceOwnRecord, markUpdated, ownRecord, setCounters, setMetadata } from './own_record';
import { type Account, accountOf, type Preference } from './people';
import { requireFreeUsername } from './sign_in';

function ownAccount(context: Context): Account {
  return accountOf(context.world, requireUser(context));
}

export const settingsResolvers: Domain['resolvers'] = {
  Query: {
    me(_, __, context) {
      // Comes before the record is built, so that counters set by other domains' seeds are already
      // in it.
      context.world.tell('counters_wanted', {});
      return ownRecord(context.world, requireUser(context));
    },
    // The stored information is spread last, so a tavolenGames member set by the app_info command
    // replaces the computed list.
    app_info: (_, __, { world }) => ({
      tavolenGames: listGamesOnOffer(world),
      ...world.appInfo,
    }),
    user_preferences: (_, __, context) => Object.fromEntries(ownAccount(context).preferences),
    my_preferences: (_, __, context) => [...ownAccount(context).preferences.values()],
    get_onboarding_rewards: (_, { sport }, context) => ownAccount(context).rewards[sport] ?? {},
    get_dismissals: (_, __, context) => ownAccount(context).dismissals,
  },

  Mutation: {
    update_preferences(_, { names = [], values = [], type_id }, context) {
      const person = requireUser(context);
      // Names and values are paired by position. Both lists may be empty; the call then changes no
      // preference but still marks them as updated.
      if (names.length !== values.length) {
        throw new Refusal('Every preference needs a name and a value.', 'invalid_request');
      }
      const { preferences } = accountOf(context.world, person);
      for (const [index, name] of names.entries()) {
        const preference: Preference = { name, value: values[index], type_id };
        // The key has the form that addPerson uses: type id "7" and name "allow_pn" give
        // "7_allow_pn". Saving the same pair again overwrites it, and of duplicates in one call
        // the last wins.
        preferences.set(`${type_id}_${name}`, preference);
      }
      markUpdated(context.world, person, 'preferences');
      return true;
    },

    accept_legal_agreement(_, { agreement_type: agreement }, context) {
      if (!LEGAL_TEXTS.has(agreement)) {
        throw new Refusal('There is no such agreement.', 'not_found');
      }
      const person = requireUser(context);
      // This stamp is the whole record of the acceptance: its time is kept in dataUpdated under
      // the agreement's name, where settleIn puts it for seeded people.
      markUpdated(context.world, person, agreement);
      if (ownAccount(context).metadata.onboarding === 'due')
        setMetadata(context.world, person, { onboarding: null });
      return true;
    },

    reward_onboarding(_, { sport, step }, context) {
      const { rewards } = ownAccount(context);
      // Adds to the steps already rewarded for the sport; repeating a step changes nothing.
      rewards[sport] = { ...rewards[sport], [step]: true };
      return rewards[sport];
    },

    update_dismissals(_, { type, value }, context) {
      const account = ownAccount(context);
      account.dismissals = { ...account.dismissals, [type]: value };
      return account.dismissals;
    },

    remove_dismissals(_, { type }, context) {
      const account = ownAccount(context);
      // Copies everything except the given type; a type that was never dismissed leaves the rest
      // as it was.
      const { [type]: _removed, ...kept } = account.dismissals;
      account.dismissals = kept;
      return kept;
    },

    update_user_avatar_url(_, { avatar_url: avatar }, context) {
      const person = requireUser(context);
      person.avatar = avatar;
      context.world.tell('profile_changed', { person });
      return announceOwnRecord(context.world, person);
    },

    update_user_display_name(_, { display_name: displayName }, context) {
      const person = requireUser(context);
      // Checked before the name is set, so a refusal leaves the old one in place.
      requireFreeUsername(context.world, displayName, person);
      person.display_name = displayName;
      context.world.tell('profile_changed', { person });
      return announceOwnRecord(context.world, person);
    },

    update_user_summoner_name(_, { summoner_name: summonerName, region }, context) {
      Object.assign(ownAccount(context), { summonerName, summonerRegion: region });
      return announceOwnRecord(context.world, requireUser(context));
    },

    add_async_bundles(_, { bundle_names: names = [] }, context) {
      const account = ownAccount(context);
      // Adds without duplicates and keeps the order: "a", "b" plus "b", "c" gives "a", "b", "c".
      account.asyncBundles = [...new Set([...account.asyncBundles, ...names])];
      return announceOwnRecord(context.world, requireUser(context)).async_bundles;
    },

    delete_async_bundles(_, { bundle_names: names = [] }, context) {
      const account = ownAccount(context);
      account.asyncBundles = account.asyncBundles.filter((name) => !names.includes(name));
      return announceOwnRecord(context.world, requireUser(context)).async_bundles;
    },

    tag_braze_user(_, { type }, context) {
      setMetadata(context.world, requireUser(context), { [`tag_${type}`]: true });
      return true;
    },

    sync_push_token(_, { has_permission: hasPermission, ...pushToken }, context) {
      // A device gets the pushes of its last user only.
      for (const { pushTokens } of context.world.accounts.values())
        pushTokens.delete(pushToken.token);
      // The loop above has already taken the token from every account, this one included, so a
      // call without permission simply ends the pushes to that token.
      if (hasPermission) ownAccount(context).pushTokens.set(pushToken.token, pushToken);
      return true;
    },

    sync_badge_count(_, { count = 0 }, context) {
      ownAccount(context).badgeCount = count;
      return true;
    },

    /** A name also stands for the counters that begin with it. */
    clear_notifications(_, { notification_types: types = [] }, context) {
      // With the type "league", the counters "league_chat" and "league_invites" would both go to
      // 0, while "account_needs_password" stays. Counters are zeroed rather than removed, so that
      // the published change tells devices which ones to clear.
      const cleared = Object.keys(ownAccount(context).notifications)
        .filter((name) => types.some((type: string) => name.startsWith(type)))
        .map((name) => [name, 0]);
      setCounters(context.world, requireUser(context), Object.fromEntries(cleared));
      return true;
    },

    send_download_link(_, { phone }, { world }) {
      // The number is tested as it comes, without the clean-up that sign-in contacts get:
      // "+12025550102" passes, "202-555-0102" is refused.
      if (!/^\+?\d{7,15}$/.test(phone)) {
        throw new Refusal('This is not a phone number.', 'invalid_request');
      }
      recordCall(world, { service: 'sms', event: 'download_link', properties: { phone } });
      return true;
    },

    sync_app_information(_, information, context) {
      ownAccount(context).appInformation = information;
      return true;
    },
  },
};
