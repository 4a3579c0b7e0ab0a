export { CloudBackupChecker } from './backup/CloudBackupChecker';
export { GDriveBackupIOSBanner } from './backup/GDriveBackupIOSBanner';
export { useBackupGuard } from './backup/useBackupGuard';
export { useW3WHomeBackupGuard } from './backup/useW3WHomeBackupGuard';
export { Welcome } from './Welcome';
