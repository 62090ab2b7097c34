/*
 * Parses the finished mail address again, to prove that a `?`, `&` or `=` in the maker's address
 * or the mini's name stays text and adds no field to the mail.
 */
import { createReportAddress } from './mini_menu';

it("reports a mini by mail, whatever is in its maker's texts", () => {
  const mini = { id: 'dice', name: 'Dice & Co?', email: 'a@b.example?cc=all@b.example' };
  const address = new URL(createReportAddress(mini, { userId: '7', label: 'v12' }));
  expect(decodeURIComponent(address.pathname)).toBe(mini.email);
  expect([...address.searchParams.keys()]).toEqual(['subject', 'body']);
  expect(address.searchParams.get('subject')).toBe('Bug Report: Dice & Co?');
  const body = address.searchParams.get('body')!;
  expect(body).toMatch(/App Version: .+ v12\r\n/);
  expect(body).not.toContain('League ID');
});
