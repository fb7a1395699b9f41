/** For failures of requests whose replies the views below hear as well: they tell what went wrong. */
export function leaveToViews(): void {}
