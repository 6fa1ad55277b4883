const units = ['Bytes', 'KiB', 'MiB', 'GiB', 'TiB', 'PiB', 'EiB', 'ZiB', 'YiB'];

export function formatBytes(size: number | string, decimals = 2): string {
  const bytes = Number(size);
  if (!bytes) return '0 Bytes';
  const step = Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Number((bytes / 1024 ** step).toFixed(Math.max(decimals, 0)))} ${units[step]}`;
}
