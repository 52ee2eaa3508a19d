declare module "../../core/router/routes" {
  interface Routes {
    /** The link has the code as its last parameter, whatever the name. */
    questionnaire: { code?: string; disable?: number };
    questionnaireSuccess: { code: string };
  }
}

export {};
