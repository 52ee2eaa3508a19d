declare module "../../core/router/routes" {
  interface Routes {
    certificate: object;
    /** `url` is the certificate's picture. */
    certificateShow: { url: string };
  }
}

export {};
