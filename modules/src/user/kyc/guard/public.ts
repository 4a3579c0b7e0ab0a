export { ProKYCVerifyDenied, ProKYCVerifyID, ProKYCVerifyInProgress } from './ProKYCSheets';
