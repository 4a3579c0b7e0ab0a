export { CloudBackupChecker } from './backup/CloudBackupChecker';
export { GDriveBackupIOSBanner } from './backup/GDriveBackupIOSBanner';
export { useBackupGuard } from './backup/useBackupGuard';
export { useW3WHomeBackupGuard } from './backup/useW3WHomeBackupGuard';
export { withW3WOnboarding } from './gate/withW3WOnboarding';
export { Welcome } from './Welcome';
