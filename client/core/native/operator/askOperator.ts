import { GameConfig } from '../../config/GameConfig';
import { request } from '../miniGame/platform';

/** One call to the operator's service. Nothing in the game waits for it, so a failure is only logged. */
export async function askOperator<Reply>(
  action: string,
  data: object,
  onReply: (reply: Reply) => void = () => {},
  method: 'GET' | 'POST' = 'POST',
): Promise<void> {
  const operator = GameConfig.channels?.operator;
  if (!operator) {
    console.warn('[operator]', action, 'No operator is configured');
    return;
  }
  let reply: Reply;
  try {
    reply = await request(`${operator.url}/index.php?g=Wap&m=MiniGame&a=${action}`, { method, data });
  } catch (error) {
    console.warn('[operator]', action, error);
    return;
  }
  onReply(reply);
}
