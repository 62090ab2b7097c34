import type { Member, Person } from '../domain';
import { createTestWorld } from '../fixtures/world';
import { voiceDomain } from '.';

const { joined, left, said } = voiceDomain.inTopic!.voice;

it('brings a room’s signals only to the device that sits in it, and from one', () => {
  const { world, ada, ben, stop } = createTestWorld();
  const heard: string[] = [];
  const device = (name: string, person: Person): Member => ({
    person,
    send: (event, payload) => heard.push(`${name} ${event} ${JSON.stringify(payload)}`),
  });
  const phone = device('phone', ada);
  const laptop = device('laptop', ada);
  const other = device('ben', ben);
  const say = (event: string, member: Member, payload: object = {}) =>
    said![event]('room', member, payload, world);
  const signal = (member: Member) => say('signal', member, { to: ada.user_id, signal: 'hello' });

  say('enter', phone, { is_muted: false });
  expect(signal(other)).toBeUndefined();
  say('enter', other, { is_muted: true });
  say('enter', laptop, { is_muted: false });
  signal(other);
  const greeting = JSON.stringify({ from: ben.user_id, signal: 'hello' });
  expect(heard).toEqual(['phone voice_closed {}', `laptop voice_signal ${greeting}`]);

  // The device that was replaced has no seat to give up.
  left!('room', phone, world);
  left!('room', other, world);
  heard.length = 0;
  joined!('room', other, world);
  const people = [{ user_id: ada.user_id, is_muted: false }];
  expect(heard).toEqual([`ben voice_room ${JSON.stringify({ people })}`]);
  stop();
});
