import { createServer, type Server } from 'node:http';
import type { World } from '../domain';
import type { WorldHandle } from '../world';
import { drawCrest, drawLeague, drawPerson, drawPlayer, drawTeam } from './drawings';
import { addressOf } from './http';
import type { FileStore } from './uploads';

type Drawing = (world: World, name: string) => string;

const AVATARS = { person: drawPerson, player: drawPerson, league: drawLeague, crest: drawCrest };

function drawAvatar(world: World, id: string): string {
  const { kind, name } = world.pictures.get(id) ?? { kind: 'person', name: id };
  return AVATARS[kind](name);
}

/** A team's defence is a player too, under the code of the team. */
function drawBust(world: World, id: string): string {
  const { team = id, number, color } = world.pictures.get(id) ?? {};
  return id === team ? drawTeam(team, color) : drawPlayer(team, color, number);
}

function drawEmblem(world: World, name: string): string {
  const code = name.toUpperCase();
  return drawTeam(code, world.pictures.get(code)?.color);
}

/** Every address ends in the name of what it shows. */
const DRAWINGS: [address: RegExp, draw: Drawing][] = [
  [/^\/avatars\/(?:thumbs\/)?([^/]+)$/, drawAvatar],
  [/^\/content\/[^/]+\/players\/(?:thumb\/)?([^/]+)\.jpg$/, drawBust],
  [/^\/content\/[^/]+\/heroes\/(?:thumb\/)?([^/]+)\.png$/, (_world, name) => drawPerson(name)],
  [/^\/images\/team_logos\/[^/]+\/([^/]+)\.png$/, drawEmblem],
];

const UPLOAD = /^\/uploads\/([^/]+)$/;

const HEADERS = {
  'Access-Control-Allow-Origin': '*',
  'Cache-Control': 'public, max-age=31536000, immutable',
  'X-Content-Type-Options': 'nosniff',
};

/** The host of pictures: drawn ones, and the files that people have uploaded. */
export function createContentServer({ world, seedAll }: WorldHandle, files: FileStore): Server {
  return createServer((request, response) => {
    const path = addressOf(request).pathname;
    const file = files.get(UPLOAD.exec(path)?.[1] ?? '');
    if (file) {
      response.writeHead(200, { ...HEADERS, 'Content-Type': file.type }).end(file.content);
      return;
    }
    // Any domain's seed may bring the picture that is asked for.
    seedAll();
    const drawing = draw(world, path);
    if (!drawing) {
      response.writeHead(404, { 'Access-Control-Allow-Origin': '*' }).end();
      return;
    }
    response.writeHead(200, { ...HEADERS, 'Content-Type': 'image/svg+xml' }).end(drawing);
  });
}

function draw(world: World, path: string): string | undefined {
  for (const [address, drawing] of DRAWINGS) {
    const name = address.exec(path)?.[1];
    if (name) return drawing(world, name);
  }
  return undefined;
}
