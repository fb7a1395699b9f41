/** Loaded into a server that is measured: it tells its bench how much processor time it has used. */
process.on('message', () => {
  const { user, system } = process.cpuUsage();
  process.send!((user + system) / 1000);
});
// It must not keep the server from ending.
process.channel!.unref();
