/*
 * Shows server groups beside the members of the chosen group. The constructor fills the group list
 * and opens the new servers; a tap on a group runs showGroup, which replaces the members. A tap on
 * a member passes its server to the login view and closes this one.
 */
import type { RoleRecord, ServerRecord } from '../../../protocol/account';
import { UIText } from '../../core/text/UIText';
import type { CellOf } from '../../engine/controls/list';
import { Kit } from '../../ui/tables/Kit';
import { UISkin } from '../../ui/tables/UISkin';
import { gameview } from '../../ui/view/gameview';
import type { LoginLayer } from './LoginLayer';
import { UI_xuanfuwuqi } from './SelectServerLayer.page';
import { firstOf, GROUP_NEW, GROUP_OWN, type KnownServers, lastOf, membersOf, serverGroups } from './serverGroups';

const WHITE = '#ffffff';
const PLAIN = '#f7e2bd';

function titleOf(group: number): string {
  if (group === GROUP_NEW) return UIText.TEXT_SELECT_SERVER_1;
  if (group === GROUP_OWN) return UIText.TEXT_SELECT_SERVER_3;
  return `${UIText.TEXT_SELECT_SERVER_6}\n${firstOf(group)}-${lastOf(group)}`;
}

/** Lets the player choose a server, and hands it to the login view. */
@gameview('SelectServerLayer')
export class SelectServerLayer extends UI_xuanfuwuqi {
  private readonly servers: KnownServers;
  private readonly login: Pick<LoginLayer, 'updateServer'>;
  private readonly nameOf: (server: ServerRecord) => string;
  private group = GROUP_NEW;

  constructor(
    servers: KnownServers,
    login: Pick<LoginLayer, 'updateServer'>,
    nameOf: (server: ServerRecord) => string,
  ) {
    super();
    this.servers = servers;
    this.login = login;
    this.nameOf = nameOf;
    this.list_group.onRender(this, this.renderGroup).array = serverGroups(servers);
    // The renderer is set before showGroup fills the list.
    this.list_server.onRender(this, this.renderMember);
    this.showGroup(GROUP_NEW);
  }

  private renderGroup({
    img_group,
    lab_group,
    dataSource: group,
  }: CellOf<SelectServerLayer['list_group'], number>): void {
    const chosen = group === this.group;
    img_group.skin = (chosen ? Kit.btn_small_gold : Kit.btn_small_wood).skin;
    lab_group.text = titleOf(group);
    lab_group.color = chosen ? WHITE : PLAIN;
    // The chosen button stops listening, so a second tap does not reload its list and scroll it
    // back to the top.
    if (chosen) img_group.off('click', this, this.showGroup);
    else img_group.on('click', this, this.showGroup, [group]);
  }
  private showGroup(group: number): void {
    // Must change before list_group is refreshed, since renderGroup compares its group with this
    // field to pick colour and listener.
    this.group = group;
    const members = membersOf(group, this.servers);
    this.list_group.refresh();
    this.list_server.array = members;
    // The previous group may have been scrolled down; the new one starts at its first row.
    this.list_server.scrollTo(0);
    this.box_empty.visible = members.length === 0;
  }

  /** A server, or a character with the one it lives on. */
  private renderMember(cell: CellOf<SelectServerLayer['list_server'], ServerRecord | RoleRecord>): void {
    const { img_server, lab_server, lab_role, img_state, dataSource: member } = cell;
    const role = 'serverId' in member ? member : undefined;
    // The lookup expects a match because membersOf leaves out characters whose server is not in
    // the list.
    const server = 'state' in member ? member : this.servers.list.find(({ id }) => id === member.serverId)!;
    lab_server.text = this.nameOf(server);
    // A character needs a second line at y 46, so the server name moves up to 12; alone it sits at
    // 26.
    lab_server.y = role ? 12 : 26;
    lab_role.text = role ? `${role.name} Lv.${role.level}` : '';
    img_state.skin = UISkin.SERVER_STATE_SKIN[server.state];
    img_server.on('click', this, this.choose, [server]);
  }
  private choose(server: ServerRecord): void {
    this.login.updateServer(server);
    this.close();
  }
}
