/** Gives the development server an order, as its operator. */
export async function operate(order: object): Promise<void> {
  const body = JSON.stringify(order);
  const answer = await fetch(new URL('/operator', location.href), { method: 'POST', body });
  const { result } = (await answer.json()) as { result?: number };
  if (result !== 0) throw new Error(`The server did not take the order ${body}`);
}
