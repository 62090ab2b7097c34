import { existsSync, readFileSync } from 'node:fs';
import { createServer, type Server, type ServerResponse } from 'node:http';
import { join } from 'node:path';
import { isLeagueOfLegends } from '@/constants/sports';
import type { World } from '../domain';
import { drawMini, findMiniFile } from '../minis/files';
import { hashText } from '../random';
import { findSport, seasonOf } from '../sport/sports';
import type { WorldHandle } from '../world';
import { drawChannel } from './channel_drawings';
import { drawGif, drawPhoto } from './chat_drawings';
import {
  drawChampion,
  drawCrest,
  drawLeague,
  drawPerson,
  drawPlayer,
  drawTeam,
  drawTeamLetters,
} from './drawings';
import { findHelpPage } from './help_pages';
import { addressOf } from './http';
import { createMascotFiles } from './mascots/files';
import { type Picture, paint } from './painting';
import type { FileStore } from './uploads';

type Drawing = (world: World, name: string, sport: string) => string | undefined;

const AVATARS = { person: drawPerson, league: drawLeague, crest: drawCrest, channel: drawChannel };

/** So that the app's fallbacks are seen: such names have no picture, nor has one player in so many. */
const MISSING = /^missing/i;
const PLAYERS_PER_MISSING_PHOTO = 60;

function drawAvatar(world: World, id: string): string {
  const { kind, name } = world.pictures.get(id) ?? { kind: 'person', name: id };
  return AVATARS[kind](name);
}

const colorOf = (sport: string, code: string) =>
  findSport(sport)?.teams.find(({ team }) => team === code)?.color;

/** A team's defence is a player too, under the code of the team. */
function drawBust(world: World, id: string, sport: string): string | undefined {
  const player = seasonOf(world, { sport })?.players.get(id);
  const team = player ? (player.team ?? '') : id;
  const color = colorOf(sport, team);
  const number = player?.number ?? undefined;
  if (id === team) return drawTeam(team, color);
  if (hashText(id) % PLAYERS_PER_MISSING_PHOTO === 0) return undefined;
  return drawPlayer(id, team, { color, number, isCutOut: isLeagueOfLegends(sport) });
}

const withTeamColor =
  (drawing: typeof drawTeam): Drawing =>
  (_world, name, sport) => {
    const code = name.toUpperCase();
    return drawing(code, colorOf(sport, code));
  };

/** Every address ends in the name of what it shows. */
const DRAWINGS: [address: RegExp, draw: Drawing][] = [
  [/^\/avatars\/(?:thumbs\/)?([^/]+)$/, drawAvatar],
  [/^\/minis\/(?:data\/\d+\/[^/]+|\d+)\/([^/]+)\/icon\.png$/, (_world, id) => drawMini(id)],
  [/^\/gifs\/([^/]+)\.gif$/, (_world, name) => drawGif(name)],
  [/^\/photos\/([^/]+)\.jpg$/, (_world, name) => drawPhoto(name)],
  [/^\/content\/(?<sport>[^/]+)\/players\/(?:thumb\/)?([^/]+)\.jpg$/, drawBust],
  [/^\/content\/[^/]+\/heroes\/(?:thumb\/)?([^/]+)\.png$/, (_world, name) => drawChampion(name)],
  [/^\/images\/team_logos\/(?<sport>[^/]+)_abbr\/([^/]+)\.png$/, withTeamColor(drawTeamLetters)],
  [/^\/images\/team_logos\/(?<sport>[^/]+)\/([^/]+)\.png$/, withTeamColor(drawTeam)],
  [/^\/images\/team_logos\/(?<sport>cbb)\/([^/]+?)(?:-l)?\.webp$/, withTeamColor(drawTeam)],
];

const UPLOAD = /^\/uploads\/([^/]+)$/;
const SOUND = /^\/sounds\/\w+\.mp3$/;

/** `scripts/artwork/sounds.mjs` composes them. */
function findSound(path: string) {
  const file = join(__dirname, path);
  if (SOUND.test(path) && existsSync(file))
    return { type: 'audio/mpeg', content: readFileSync(file) };
  return undefined;
}

/** `scripts/artwork/intro_clips.mjs` draws one for each sport and kind of game, whatever the screen's shape. */
const INTRO_CLIPS: Partial<Record<string, string>> = {
  '/videos/onboarding/tutorial_nfl_intro.mp4': 'nfl',
  '/uploads/709a3edfb3918f2ce220a56280d40851.mp4': 'nba',
  '/uploads/ed17efe827c037158142ef784efb0045.mp4': 'nba',
  '/uploads/da597550fa8e2eb0713a8c3ed69b0f45.mp4': 'lol',
  '/videos/onboarding/tutorial_lcs_intro_small.mp4': 'lol',
  '/videos/onboarding/tutorial_lol_intro_small.mp4': 'lol',
  '/videos/onboarding/fantasy_football.mp4': 'nfl',
  '/videos/onboarding/auction_draft.mp4': 'auction',
  '/videos/onboarding/dynasty.mp4': 'dynasty',
  '/videos/onboarding/nba_lock_in.mp4': 'nba',
  '/videos/onboarding/daily_draft.mp4': 'daily',
};

/** What the seeded chats and topics share. */
const DEMO_VIDEO = '/videos/highlight.mp4';

function findClip(path: string) {
  const sport = path === DEMO_VIDEO ? 'nfl' : INTRO_CLIPS[path];
  if (!sport) return undefined;
  return { type: 'video/mp4', content: readFileSync(join(__dirname, 'videos', `${sport}.mp4`)) };
}

const HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*',
  'Cache-Control': 'public, max-age=31536000, immutable',
  'X-Content-Type-Options': 'nosniff',
};

/** A player seeks in a clip by asking for a range of its bytes. */
function sendFile(response: ServerResponse, file: Picture, range = '') {
  const content = Buffer.from(file.content);
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  const start = Number(from);
  const isPart = start < content.length;
  const body = isPart ? content.subarray(start, to ? Number(to) + 1 : undefined) : content;
  response
    .writeHead(isPart ? 206 : 200, {
      ...HEADERS,
      'Accept-Ranges': 'bytes',
      'Content-Type': file.type,
      'Content-Length': body.length,
      ...(isPart && {
        'Content-Range': `bytes ${start}-${start + body.length - 1}/${content.length}`,
      }),
    })
    .end(body);
}

/** The host of drawn pictures, of sounds, clips and help pages, and of the files that people have uploaded. */
export function createContentServer({ world, seedAll }: WorldHandle, files: FileStore): Server {
  const findMascot = createMascotFiles();
  return createServer((request, response) => {
    const path = addressOf(request).pathname;
    const file =
      files.get(UPLOAD.exec(path)?.[1] ?? '') ??
      findSound(path) ??
      findClip(path) ??
      findHelpPage(path) ??
      findMiniFile(path);
    if (file) return sendFile(response, file, request.headers.range);
    const send = (picture: Promise<Picture>) =>
      picture.then(
        (painted) => sendFile(response, painted),
        (error) => response.writeHead(500).end(String(error)),
      );
    const mascot = findMascot(path);
    if (mascot) {
      send(mascot.then((content) => ({ type: 'image/gif', content })));
      return;
    }
    // Any domain's seed may bring the picture that is asked for.
    seedAll();
    const drawing = draw(world, path);
    if (!drawing) {
      response.writeHead(404, { 'Access-Control-Allow-Origin': '*' }).end();
      return;
    }
    send(paint(drawing));
  });
}

function draw(world: World, path: string): string | undefined {
  for (const [address, drawing] of DRAWINGS) {
    const found = address.exec(path);
    const name = found?.at(-1);
    if (name)
      return MISSING.test(name) ? undefined : drawing(world, name, found?.groups?.sport ?? '');
  }
  return undefined;
}
