import { globSync, readFileSync } from 'node:fs';
import { firebaseServices } from './androidPush';

// Read as the build does: it takes what each kit declares, and Firebase then picks any one of them.
test("no kit's own service takes the messages of Firebase away from the others", () => {
  const manifests = globSync('node_modules/{*,@*/*}/android/src/main/AndroidManifest.xml');
  const claims = manifests.flatMap((file) =>
    readFileSync(file, 'utf8')
      .split('<service')
      .filter((service) => service.includes('com.google.firebase.MESSAGING_EVENT'))
      .map((service) =>
        service
          .match(/android:name="([^"]+)"/)![1]!
          .split('.')
          .pop(),
      ),
  );
  expect(claims.toSorted()).toEqual(firebaseServices.map((name: string) => name.split('.').pop()).toSorted());
});
