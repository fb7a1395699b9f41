import { type ServerRecord, ServerState } from '../../protocol/account';

const { STATE_维护, STATE_拥挤, STATE_火爆, STATE_新服 } = ServerState;

const PLACES = '云起 听潮 问剑 昆仑 蓬莱 瑶池 青丘 不周 扶桑 归墟 沧海 星落 长留 紫霄 玄都 灵山'.split(' ');
const COUNT = 128;

const CLOSED = 13;

function stateOf(id: number): ServerState {
  if (id > COUNT - 2) return STATE_新服;
  if (id === CLOSED) return STATE_维护;
  return id % 7 === 0 ? STATE_火爆 : STATE_拥挤;
}

/** The servers that the player chooses from; all of them are this one process. */
export const servers: readonly ServerRecord[] = Array.from({ length: COUNT }, (_, index) => {
  const id = index + 1;
  return { id, name: `${id}服 ${PLACES[index % PLACES.length]}`, state: stateOf(id) };
});

export const newestServer = servers.at(-1)!;
