export { CloudBackupChecker } from './backup/CloudBackupChecker';
export { GDriveBackupIOSBanner } from './backup/GDriveBackupIOSBanner';
export { HomeBackupGuard } from './backup/HomeBackupGuard';
export { useBackupGuard } from './backup/useBackupGuard';
