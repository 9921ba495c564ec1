// Loaded before every script that run.mjs starts: when run.mjs is killed, the whole group ends with it.
process.on('disconnect', () => process.kill(0, 'SIGTERM'));
process.channel?.unref();
