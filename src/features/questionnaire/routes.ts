declare module "../../core/router/routes" {
  interface Routes {
    questionnaire: AnyParams;
    questionnaireSuccess: AnyParams;
  }
}

export {};
