import type { Routes } from 'packages/navigation/routes';

type RoutePackage = { getRoutes: () => Routes };

/** Joins the routes of all features into the one table that the app knows. */
export class AppRouteRegistry {
  private static instance: AppRouteRegistry | undefined;
  packages: RoutePackage[] = [];
  legacyRoutes: Routes = {};

  static getInstance(): AppRouteRegistry {
    AppRouteRegistry.instance ??= new AppRouteRegistry();
    return AppRouteRegistry.instance;
  }

  register(routePackage: RoutePackage): void {
    this.packages.push(routePackage);
  }

  registerLegacyRoutes(legacyRoutes: Routes): void {
    this.legacyRoutes = legacyRoutes;
  }

  /** A package's own entry wins over an older one of the same name. */
  getRoutes(): Routes {
    return Object.assign({}, this.legacyRoutes, ...this.packages.map((routePackage) => routePackage.getRoutes()));
  }
}
