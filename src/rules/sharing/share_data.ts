type StoredShare = Readonly<Record<string, string>>;

/** Names the fields that were no texts and are stored as JSON: an id must not come back a number. */
const JSON_FIELDS = 'json_fields';

/** A shared record as the flat map of texts that an attachment can carry. */
export function serializeShareData(item: object, shareParams?: object): StoredShare {
  const fields = Object.entries({ ...item, ...(shareParams && { share_params: shareParams }) });
  const others = fields.filter(([, value]) => value !== undefined && typeof value !== 'string');
  return Object.fromEntries([
    ...fields.filter(([, value]) => typeof value === 'string'),
    ...others.map(([name, value]) => [name, JSON.stringify(value)]),
    [JSON_FIELDS, others.map(([name]) => name).join()],
  ]);
}

/** The record again, with its `share_params`; nothing for data that can't be read. */
export function deserializeShareData(
  stored: StoredShare | null | undefined,
): Record<string, unknown> | undefined {
  if (!stored) return undefined;
  try {
    const { [JSON_FIELDS]: names, ...texts } = stored;
    const others = names ? names.split(',').map((name) => [name, JSON.parse(texts[name])]) : [];
    return { ...texts, ...Object.fromEntries(others) };
  } catch {
    return undefined;
  }
}
