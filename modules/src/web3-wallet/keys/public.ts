export { CloudBackupChecker } from './backup/CloudBackupChecker';
export { Welcome } from './Welcome';
