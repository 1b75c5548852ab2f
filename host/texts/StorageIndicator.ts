/**
 * Labels used storage and provides one text per unit, from bytes to petabytes. The sentence '%1 of
 * %2 used' has no unit itself, so its values must arrive with theirs: '512 MB' and '2 GB' give
 * '512 MB of 2 GB used', while bare numbers would leave the size open.
 */
export default {
  'hbui.StorageIndicator.storageSpace': '%1 of %2 used',
  'hbui.StorageIndicator.fullStorageTag': 'Full',
  'hbui.StorageIndicator.settings': 'Settings',
  'hbui.StorageIndicator.bytes': '%1 bytes',
  'hbui.StorageIndicator.kilobytes': '%1 KB',
  'hbui.StorageIndicator.megabytes': '%1 MB',
  'hbui.StorageIndicator.gigabytes': '%1 GB',
  'hbui.StorageIndicator.terabytes': '%1 TB',
  'hbui.StorageIndicator.petabytes': '%1 PB',
}
