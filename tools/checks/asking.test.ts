/*
 * Runs askingFaults over a mail view written out in strings, so that no real source is read. The
 * first table reaches the same request during the opening in several ways and expects one
 * identical fault; the second expects none.
 */
import { expect, test } from 'vitest';
import { askingFaults } from './asking';

/**
 * The path matters: askingFaults skips files outside client/biz, client/ui and client/service.
 */
const MAIL = 'client/biz/social/mail/MailLayer.ts';

/** A view with its other classes and files. */
const sources = (inside: string, beside = '') =>
  new Map([
    [MAIL, `@gameview('MailLayer') export class MailLayer extends MailPage { ${inside} }`],
    ['client/biz/social/mail/MailPage.ts', beside],
  ]);

test.each([
  ['itself', sources('constructor() { super(); ServiceHub.net.sendMsg({ req: MailListRequest }); }')],
  ['by a method', sources('onOpened() { this.ask(); } ask() { SendMessage(new MailListRequest()); }')],
  [
    'by a service',
    sources(
      'onOpened() { MailMgr.getMails(this, this.show); }',
      'class MailMgr extends BaseMgr { static getMails = operation(MailListRequest); }',
    ),
  ],
  [
    'in what it extends',
    sources(
      'request = () => SendMessage(MailListRequest.of({}));',
      'class MailPage extends View { constructor() { super(); for (const tab of TABS) this.request(tab); } }',
    ),
  ],
  [
    'in a part that it makes',
    sources(
      'onEnable() { this.tabs.forEach((tab) => new MailTab(tab)); }',
      'class MailTab { constructor() { operation(MailListRequest)({}, this); } }',
    ),
  ],
])('a view that asks once by %s is told how to ask', (_, view) => {
  // The message names the request, so this also proves that its class is read from `{ req: X }`,
  // `new X()`, `X.of({})` and a bare X.
  expect(askingFaults(view)).toEqual([
    `${MAIL} asks once, at its opening: write live(this, MailListRequest, this.show)`,
  ]);
});

// Nothing is sent here while the view opens: a function handed to btnAddClick or live is not
// entered, and `this.read` without a call is not followed.
test.each([
  ['lives', 'constructor() { super(); live(this, MailListRequest, () => this.show()); }'],
  [
    'sends at a tap',
    'onOpened() { btnAddClick(this.btn, this, this.read, () => SendMessage(new MailReadRequest())); }',
  ],
  ['sends after its opening', 'onOpened() { this.list.onRender(this, this.read); } read() { SendMessage(READ); }'],
])('a view that %s is left in peace', (_, inside) => {
  expect(askingFaults(sources(inside))).toEqual([]);
});
