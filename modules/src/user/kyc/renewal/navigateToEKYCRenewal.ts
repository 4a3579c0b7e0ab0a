import { navigationService } from 'packages/navigation';
import { renewalScopes } from './renewalRule';

/** Opens the first step of what the exchange wants to be renewed. */
export function navigateToEKYCRenewal(): void {
  const scopes = renewalScopes();
  if (scopes.includes('ktp')) void navigationService.navigate('EKYCKTPReuploadIntroScreen');
  else void navigationService.navigate('EKYCIdentityScreen', { renewalScopes: scopes });
}
