/*
 * Checks that the stream readers give the same result wherever a stream is split. Each text is
 * encoded once, then fed to a fresh reader in two pieces for each possible cut, and all the
 * results must equal the expected list.
 */
import { frame, type HostMessage, readFrames, readLines, readRecords } from './wire';

const encode = (text: string) => new TextEncoder().encode(text);

/** What a reader makes of a text that arrives in two pieces, for each place of the cut. */
function readCut<Item>(
  text: string,
  createReader: (take: (item: Item) => void) => (bytes: Uint8Array) => void,
): Item[][] {
  // The cut counts bytes, not letters, so some cuts fall inside the é or the emoji. At cut 0 the
  // first piece is empty.
  const bytes = encode(text);
  return Array.from(bytes, (_, cut) => {
    const taken: Item[] = [];
    const read = createReader((item) => taken.push(item));
    read(bytes.subarray(0, cut));
    read(bytes.subarray(cut));
    return taken;
  });
}

it('reads whole messages wherever they are cut, and leaves out only the faulty ones', () => {
  const context = (name: string) => ({ _context: { name } });
  // The broken body is exactly the nine characters its header promises, so the next frame is still
  // found. After "no header" comes a body without a size, and the third frame's header has to be
  // found at the end of that same line.
  const text = [
    frame('partialContext', context('Zoë 🏈')),
    '{"type":"context","size":9}\n{"broken"',
    frame('partialContext', context('second')),
    `no header\n{"a body":"that nobody waits for"}`,
    frame('partialContext', context('third')),
    frame('entitlements', { _entitlements: {} }),
  ].join('');
  const whole = readCut<HostMessage>(text, (take) => readFrames({ take, onFault: () => {} }));
  const expected = [
    { type: 'partialContext', body: context('Zoë 🏈') },
    { type: 'partialContext', body: context('second') },
    { type: 'partialContext', body: context('third') },
    { type: 'entitlements', body: { _entitlements: {} } },
  ];
  for (const taken of whole) expect(taken).toEqual(expected);
});

it('reads whole lines, and whole records without anything between them', () => {
  const lines = ['{"_ip":"10.0.0.2"}', 'né'];
  // The doubled line breaks make an empty line, which is skipped, and "rest" is held back because
  // no line break ends it.
  for (const taken of readCut(`${lines.join('\n\n')}\nrest`, readLines)) {
    expect(taken).toEqual(lines);
  }
  const records = ['{"status":"building"}', '{"status":"built"}'];
  // The stray brace ends a piece without an opening one, and the question mark before the first
  // record is cut off.
  for (const taken of readCut(`}?${records.join('')}`, readRecords)) {
    expect(taken).toEqual(records);
  }
});
