import WebSocket from 'ws';
import { requireOnce } from './require_once';

// Jest's `require` would take half a second for it in each file.
const { JSDOM, VirtualConsole }: typeof import('jsdom') = requireOnce('jsdom');

/**
 * Gives a test the network of a browser, which Node lacks: import it before anything else. Requests
 * go to real servers, under the rules that a browser sets for those of other hosts.
 */
const { window } = new JSDOM('', {
  url: 'http://localhost/',
  virtualConsole: new VirtualConsole(),
});

Object.assign(globalThis, {
  XMLHttpRequest: window.XMLHttpRequest,
  FormData: window.FormData,
  Blob: window.Blob,
  FileReader: window.FileReader,
  ProgressEvent: window.ProgressEvent,
  WebSocket,
});

// This one sends through the XMLHttpRequest that it finds, and so under the same rules.
globalThis.fetch = require('whatwg-fetch').fetch;
